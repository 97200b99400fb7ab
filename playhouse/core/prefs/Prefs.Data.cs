using System.Collections;

namespace Playhouse.Core;

public static partial class Prefs
{
    /// <summary>
    /// One store. Changes stay in memory until <see cref="Save()"/>. A value belongs to the store once it is set: a worker may be writing
    /// it, so that a changed array, list or object is set anew and not changed in place.
    /// </summary>
    public sealed class Data : IEnumerable<KeyValuePair<object, object?>>
    {
        /// <summary>Null for a store that lives in memory alone.</summary>
        private readonly string? _path;
        private readonly int _initialSize;
        private Table _data;
        private bool _dirty;

        internal Data(string? id, bool temporary)
        {
            _path = PathOf(id, temporary);
            var content = _path == null ? null : SafeFile.Read(_path);
            _initialSize = content?.Length ?? 256;
            var value = Decode(content, id, temporary);
            if (value is not (null or Table))
                SafeFile.SetAside(_path!, "it holds no table");
            _data = value as Table ?? new Table(16);
        }

        /// <summary>Null for a key that is not there.</summary>
        public object? this[string key]
        {
            get => _data[key];
            set
            {
                _data[key] = value;
                _dirty = true;
            }
        }

        /// <summary>The default for a value of any other type, too: a long is no int.</summary>
        public T Get<T>(string key, T defaultValue) => _data.Get(key, defaultValue);

        /// <summary>Fails for a value of another type.</summary>
        public T? Get<T>(string key) => _data.Get<T>(key);

        public void Set(string key, object? value) => this[key] = value;

        public bool HasKey(string key) => _data.ContainsKey(key);

        public void DeleteKey(string key)
        {
            if (_data.Count == 0)
                return;
            _data.Remove(key);
            _dirty = true;
        }

        public void DeleteAll()
        {
            if (_data.Count == 0)
                return;
            _data.Clear();
            _dirty = true;
        }

        public void SetData(Table data)
        {
            if (_data.Count == 0 && data.Count == 0)
                return;
            _data = data;
            _dirty = true;
        }

        /// <summary>The live table: what is changed in it is saved with the next change made here.</summary>
        public Table GetData() => _data;

        /// <summary>
        /// Writes the whole store when it has changed, or when the last save failed. It holds no frame: a worker writes once what has
        /// changed in one.
        /// </summary>
        public void Save()
        {
            if (_path != null && (_dirty || SafeFile.IsRefused(_path)))
                SafeFile.Save(_path, TakeState);
        }

        /// <summary>Sets a value, and saves the store.</summary>
        public void Save(string key, object? value)
        {
            Set(key, value);
            Save();
        }

        public IEnumerator<KeyValuePair<object, object?>> GetEnumerator() => _data.GetEnumerator();

        IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

        /// <summary>Copies only the list of entries: encoding thousands of them takes longer than a frame.</summary>
        private Func<byte[]> TakeState()
        {
            _dirty = false;
            KeyValuePair<object, object?>[] entries = [.. _data];
            var encode = BinMsg.EncoderForWorker(_initialSize + 32);
            return () => encode(Table.Of(entries));
        }

        /// <summary>Lets the next save write even when nothing has changed.</summary>
        internal void Touch() => _dirty = true;
    }
}

using System.Collections;

namespace Playhouse.Core;

public static partial class Prefs
{
    /// <summary>One store. Changes stay in memory until <see cref="Save"/>.</summary>
    public sealed class Data : IEnumerable<KeyValuePair<object, object?>>
    {
        private readonly string? _id;
        private readonly bool _temporary;
        private readonly int _initialSize;
        private Table _data;
        private bool _dirty;

        internal Data(string? id, bool temporary)
        {
            (_id, _temporary) = (id, temporary);
            var content = Read(id, temporary);
            _initialSize = content?.Length ?? 256;
            var value = Decode(content, id, temporary);
            if (value is not (null or Table))
                SafeFile.SetAside(GetPath(id, temporary)!, "it holds no table");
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

        /// <summary>Writes the whole store when it has changed. False when it could not: then the next save tries again.</summary>
        public bool Save()
        {
            if (_dirty)
                _dirty = !Write(_id, BinMsg.Encode(_data, _initialSize + 32), _temporary);
            return !_dirty;
        }

        public IEnumerator<KeyValuePair<object, object?>> GetEnumerator() => _data.GetEnumerator();

        IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

        /// <summary>Lets the next save write even when nothing has changed.</summary>
        internal void Touch() => _dirty = true;
    }
}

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

        /// <summary>The number of earlier states that a worker is still writing.</summary>
        private int _beingWritten;

        /// <summary>Whether somebody wanted to save in the background while a worker was writing.</summary>
        private bool _isBehind;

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
            if (_dirty && _beingWritten > 0)
                // Behind what is being written.
                WriteInBackground().Forget();
            else if (_dirty)
                _dirty = !Write(_id, Encode(), _temporary);
            return !_dirty;
        }

        /// <summary>Sets a value, and writes the store at once.</summary>
        public void Save(string key, object? value)
        {
            Set(key, value);
            Save();
        }

        /// <summary>
        /// For what changes in nearly every frame, which must not wait for the disk. Changes that come while a worker writes are written
        /// together, as soon as it is done.
        /// </summary>
        public void SaveInBackground()
        {
            _isBehind = _beingWritten > 0;
            if (_dirty && !_isBehind)
                WriteInBackground().Forget();
        }

        public IEnumerator<KeyValuePair<object, object?>> GetEnumerator() => _data.GetEnumerator();

        IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

        private byte[] Encode() => BinMsg.Encode(_data, _initialSize + 32);

        private async Task WriteInBackground()
        {
            if (PathOf(_id, _temporary) is not { } path)
                return;
            var content = Encode();
            _dirty = false;
            _beingWritten++;
            if (!await SafeFile.InBackground(() => SafeFile.Write(path, content)))
                _dirty = true;
            _beingWritten--;
            if (_isBehind)
                SaveInBackground();
        }

        /// <summary>Lets the next save write even when nothing has changed.</summary>
        internal void Touch() => _dirty = true;
    }
}

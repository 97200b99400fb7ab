namespace Playhouse.Gameplay;

public sealed partial class TweenUI
{
    /// <summary>Keeps up to so many things for another use.</summary>
    public sealed class Pool<T>(int poolSize, Func<T> creator)
    {
        private readonly Stack<T> _items = new(poolSize);

        /// <summary>The one that came last, or else a new one.</summary>
        public T Get() => _items.TryPop(out var item) ? item : creator();

        /// <summary>False when there is no room for it.</summary>
        public bool Put(T item)
        {
            if (_items.Count >= poolSize)
                return false;
            _items.Push(item);
            return true;
        }
    }
}

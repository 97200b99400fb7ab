namespace Playhouse.Gameplay;

public sealed partial class TweenUI
{
    /// <summary>Keeps up to so many things of each class for another use.</summary>
    public sealed class Pool(int poolSize = 32)
    {
        private readonly Dictionary<Type, Stack<object>> _pool = [];

        /// <summary>The one of exactly this class that came last, or else a new one.</summary>
        public T Get<T>(Func<T> creator) => _pool.TryGetValue(typeof(T), out var items) && items.TryPop(out var item) ? (T)item : creator();

        /// <summary>False when there is no room for another of its class.</summary>
        public bool Put(object item)
        {
            if (!_pool.TryGetValue(item.GetType(), out var items))
                _pool.Add(item.GetType(), items = new Stack<object>(poolSize));
            if (items.Count >= poolSize)
                return false;
            items.Push(item);
            return true;
        }
    }
}

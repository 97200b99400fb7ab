using System.Diagnostics.CodeAnalysis;

namespace Playhouse.Gameplay;

public sealed partial class TweenUI
{
    // How it calls out. An error ends only its callback, so that whoever waits for the tween's end still hears of it.
    public partial class Base
    {
        /// <summary>Appends to an array that doubles when it is full, or is made when there is none.</summary>
        protected internal static void AddToArray<T>([NotNull] ref T[]? array, ref int count, T item)
        {
            if (array == null)
                (array, count) = (new T[1], 0);
            else if (count == array.Length)
                Array.Resize(ref array, Math.Max(1, count * 2));
            array[count++] = item;
        }

        /// <summary>Starts the first of these tweens; those without a target get this one's.</summary>
        protected void Callback(Base[] tweens, int count)
        {
            foreach (var tween in tweens.AsSpan(0, count))
                tween.Start(tween.target ?? target);
        }

        protected void Callback(Action[] actions, int count)
        {
            foreach (var action in actions.AsSpan(0, count))
                Raise(action);
        }

        protected void Callback<T>(Action<T>[] callbacks, int count, T value)
        {
            foreach (var callback in callbacks.AsSpan(0, count))
                Raise(callback, value);
        }

        private protected void Raise<T>(Action<T>? callback, T value)
        {
            try
            {
                callback?.Invoke(value);
            }
            catch (Exception error)
            {
                Log.Error($"[TweenUI] A callback of {this} failed: {error.Message}", error);
            }
        }

        private void Raise(Action? callback)
        {
            if (callback != null)
                Raise(static call => call(), callback);
        }
    }
}

/*
 * Passes one argument to its listeners in turn; when one throws, that is logged and the rest still
 * run.
 */
namespace Stage;

/// <summary>A <see cref="SceneEvent"/> that hands its listeners something.</summary>
public sealed class SceneEvent<T>(params Action<T>[] listeners) : ListenerList<Action<T>>(listeners)
{
    public void Raise(T argument)
    {
        foreach (var listener in Listeners)
        {
            try
            {
                listener(argument);
            }
            catch (Exception error)
            {
                Failed(listener, error);
            }
        }
    }

    /// <summary>
    /// Changes the left event itself and returns it, so that one must not be null.
    /// </summary>
    public static SceneEvent<T> operator +(SceneEvent<T> to, Action<T> listener)
    {
        to.Add(listener);
        return to;
    }
}

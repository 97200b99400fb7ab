namespace Stage;

/// <summary>Something that scenes listen to.</summary>
public sealed class SceneEvent(params Action[] listeners) : ListenerList<Action>(listeners)
{
    public void Raise()
    {
        foreach (var listener in Listeners)
        {
            try
            {
                listener();
            }
            catch (Exception error)
            {
                Failed(listener, error);
            }
        }
    }

    public static SceneEvent operator +(SceneEvent? to, Action listener)
    {
        to ??= new SceneEvent();
        to.Add(listener);
        return to;
    }
}

namespace Stage;

/// <summary>An event that scenes bind their listeners to. They are called in order, and there need not be any.</summary>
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

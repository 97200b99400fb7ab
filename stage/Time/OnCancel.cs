namespace Stage;

/// <summary>How a cancelled wait ends for the task that awaits it.</summary>
public enum OnCancel
{
    Throw,
    Continue,
}

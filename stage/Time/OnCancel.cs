namespace Stage;

/// <summary>How a canceled wait ends for the task that awaits it.</summary>
public enum OnCancel
{
    Throw,
    Continue,
}

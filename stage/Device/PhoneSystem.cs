namespace Stage;

/// <summary>The systems that some rules of the game tell apart.</summary>
public enum PhoneSystem
{
    Android,
    Ios,
}

namespace Stage;

/// <summary>The systems that some rules of the game tell apart.</summary>
public enum MobilePlatform
{
    Android,
    Ios,
}

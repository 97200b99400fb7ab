namespace Playhouse.Gameplay;

/// <summary>How long a movement takes, in seconds.</summary>
public class DurationData : Asset
{
    internal float _duration;

    public float Duration => _duration;
}

namespace Playhouse.Gameplay;

/// <summary>How long a change of color takes, in seconds.</summary>
public class RenderingDurationData : Asset
{
    internal float _duration;

    public float Duration => _duration;
}

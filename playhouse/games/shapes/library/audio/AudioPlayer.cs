namespace Playhouse.Games.Shapes;

/// <summary>Seam.</summary>
public sealed class AudioPlayer : CascadingComponent
{
    public bool IsPlaying => false;

    public bool Stop() => false;
}

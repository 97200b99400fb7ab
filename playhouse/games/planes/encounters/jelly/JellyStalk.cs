namespace Playhouse.Games.Planes;

/// <summary>Lifts the jelly's body onto the end of its stalk, however far that stretches.</summary>
internal sealed class JellyStalk : Component
{
    /// <summary>Where the stalk begins. Its scale is the height.</summary>
    internal Transform _height = null!;
    internal Transform _body = null!;

    /// <summary>How long the stalk is for a height of 1, in units.</summary>
    private const float Unit = 0.55f;

    protected override void OnFrame() => _body.Position = _height.Position + (0, _height.Scale.Y * Unit, 0);
}

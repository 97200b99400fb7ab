namespace Playhouse.Games.Boats;

/// <summary>Keeps the color of one material a lighter shade of another's.</summary>
internal sealed class LighterTint : Component
{
    internal required Material _source;
    internal required Material _pale;

    /// <summary>The share of white in it.</summary>
    private const float White = 0.45f;

    private static readonly NameId _color = "_Color";

    protected override void OnLateFrame() => _pale.SetColor(_color, Color.Lerp(_source.GetColor(_color), Color.White, White));
}

using Stage;

namespace Director.Trials;

/// <summary>Stays on the grass below whoever is lifted, smaller and paler the higher that is.</summary>
internal sealed class Shadow : Component
{
    internal Carried _owner = null!;
    internal float _fadeHeight = 6;

    protected internal override void OnLateFrame()
    {
        var near = 1 - Calc.Clamp01(_owner.Height / _fadeHeight);
        Transform.Position = Transform.Position.WithX(_owner.Transform.Position.X);
        Transform.Scale = new Vector3(0.5f + near * 0.5f, 0.5f + near * 0.5f);
        Get<SpriteRenderer>()!.Color = Color.White.WithAlpha(0.25f + near * 0.75f);
    }
}

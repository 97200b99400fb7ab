namespace Playhouse.Games.Boats;

/// <summary>Taps on the sea raise waves and throw drops.</summary>
public sealed class OnWaterClick : TouchTarget
{
    internal WaterSurface water = null!;

    private const float WaveWidth = 1.5f;
    private const float WaveSpeed = 1.2f;
    private const float _yPosOffset = 0.5f;
    private const float _particleSpeed = 5;

    private protected override int Priority => 10;

    public override bool TouchBegan(Vector2 screenPosition, int fingerId) => true;

    public override void TouchClick(Vector2 screenPosition, int fingerId)
    {
        var place = Camera.Main!.ToWorld(screenPosition);
        water.Wave(place, WaveWidth, WaveSpeed);
        water.SplashAt((place.X, water.Line + _yPosOffset, water.Transform.Position.Z), _particleSpeed);
    }
}

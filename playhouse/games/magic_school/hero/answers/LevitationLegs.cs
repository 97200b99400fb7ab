namespace Playhouse.Games.MagicSchool;

/// <summary>As long as it is active, the raccoon's crossed legs are seen before its belly.</summary>
public sealed class LevitationLegs : Component
{
    internal SpriteRenderer[] _legs = [];

    protected override void OnEnable() => ChangeOrder(1);

    protected override void OnDisable() => ChangeOrder(-1);

    private void ChangeOrder(int by)
    {
        foreach (var leg in _legs)
            leg.Order += by;
    }
}

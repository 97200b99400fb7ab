namespace Playhouse.Games.Garage;

/// <summary>Spaces the things of a row by how wide the picture is.</summary>
public sealed class GarageListSpacing : Component
{
    internal float tall;
    internal float middle;
    internal float wide;

    protected override void OnWake() => Get<RowLayout>()!.Spacing = Camera.Main!.Aspect switch
    {
        < 1.5f => tall,
        < 1.85f => middle,
        _ => wide,
    };
}

/*
 * Links each listed layer to this object's transform once, at the start, with the layer's own
 * share and axes; layers put into the array after that get no link.
 */
namespace Playhouse.Games.Boats;

/// <summary>Moves the layers of a large island against each other.</summary>
public sealed class SubIslands : Component
{
    internal SubIslandWithOffset[] subIslands = [];

    protected override void OnStart()
    {
        foreach (var (layer, share, canChangeByX, canChangeByY) in subIslands)
            layer.Add(new LinkPositionParallax
            {
                target = Transform,
                xValue = share.X,
                yValue = share.Y,
                x = canChangeByX,
                y = canChangeByY,
            });
    }
}

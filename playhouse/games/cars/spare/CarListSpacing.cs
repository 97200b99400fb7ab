using Playhouse.Shell;

namespace Playhouse.Games.Cars;

/// <summary>Spaces the things of a row by the screen's shape. On a shape between two of them it leaves the row as it is.</summary>
public sealed class CarListSpacing : Component
{
    internal float tall;
    internal float middle;
    internal float wide;

    protected override void OnWake()
    {
        var row = Get<RowLayout>()!;
        row.Spacing = ScreenController.instance?.ScreenType switch
        {
            ScreenType.Type4x3 => tall,
            ScreenType.Type16x9 => middle,
            ScreenType.Type19_5x9 => wide,
            _ => row.Spacing,
        };
    }
}

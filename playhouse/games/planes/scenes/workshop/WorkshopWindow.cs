using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Planes;

/// <summary>What is seen through the round windows in the workshop's walls: the land over which the plane will fly.</summary>
internal static class WorkshopWindow
{
    /// <summary>The middle of each wall's window, beside the nose of any plane.</summary>
    private static readonly Vector2 _middle = (4.65f, 1);

    /// <summary>How often the picture is repeated, so that no window shows its end while the room goes by.</summary>
    private const int Copies = 3;

    public static void AddTo(GarageRoom room, PlaneWorld world)
    {
        var view = Content.Art($"{world.Name}-view");
        var (width, height) = (view.Shape.Width, view.Shape.Height);
        // Each half of the picture fills a window.
        room.Outside.Add("View", at: _middle + (width / 4, 0),
            new SpriteRenderer { Sprite = view, Mode = SpriteMode.Tiled, Size = (width * Copies, height) });
    }
}

/*
 * Stacks figures into a rocket that is seen only while the game is not being played. The zone's
 * events switch its holder off and on, and Show can replace the rocket at either time, since it
 * changes only what is below the holder. The drawings have to come from the bottom up, with wings
 * after the hull that carries them.
 */
namespace Playhouse.Games.Planes;

/// <summary>Stands on a pad while the plane flies by, and makes way for the game.</summary>
internal sealed class RocketOnShow
{
    private const string Wing = "wing";

    private readonly SceneObject _pad;
    private SceneObject? _rocket;

    /// <param name="drawings">From the bottom up.</param>
    public RocketOnShow(SceneObject game, Vector2 pad, SiteKit kit, params IEnumerable<string> drawings)
    {
        _pad = game.Add("On show", at: pad);
        kit.Zone._onMinigameInit.Add(() => _pad.Active = false);
        kit.Zone._onMinigameExit.Add(() => _pad.Active = true);
        Show(drawings);
    }

    /// <summary>Shows a rocket of these parts in place of the one before.</summary>
    public void Show(IEnumerable<string> drawings)
    {
        _rocket?.Destroy();
        _rocket = _pad.Add("Rocket");
        var (foot, below) = (Vector3.Zero, _rocket);
        var order = 1;
        foreach (var drawing in drawings)
        {
            // Wings change neither foot nor below, so an antenna after them still stands on the
            // hull.
            if (drawing.StartsWith(Wing, StringComparison.Ordinal))
            {
                AddWing(drawing, below, "wing-left", 1);
                AddWing(drawing, below, "wing-right", -1);
                continue;
            }
            // For the first part, below is the empty rocket without a "next", so foot stays at
            // zero. A part without that child leaves the next one at its own foot.
            foot += below.Child("next")?.Transform.LocalPosition ?? Vector3.Zero;
            below = RocketFriends.Make(drawing);
            below.Add(new SortingGroup { Order = order++ });
            _rocket.Add(below, at: foot);
        }
    }

    private void AddWing(string drawing, SceneObject hull, string place, float side)
    {
        var wing = RocketFriends.Make(drawing);
        wing.Add(new SortingGroup());
        // Both places are added because the wing hangs on the rocket, not on the hull. The hull
        // must have this child.
        var root = hull.Transform.LocalPosition + hull.Child(place)!.Transform.LocalPosition;
        // A side of -1 mirrors the one drawing for the right.
        _rocket!.Add(place, at: root, wing).Transform.Scale = (side, 1, 1);
    }
}

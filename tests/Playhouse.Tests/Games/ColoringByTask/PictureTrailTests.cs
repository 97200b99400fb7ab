/*
 * Drags a finger across a picture's collider and counts the particles below the scene root, first
 * plainly, then with the celebration flag set, then with it cleared again. The trails read that
 * flag through a delegate over a local variable, so a change counts from the next drag. At the end
 * the picture is destroyed under a held finger, and no emitter may go on emitting.
 */
using Playhouse.Games.ColoringByTask;

namespace Playhouse.Tests.Games.ColoringByTask;

public sealed class PictureTrailTests : GameTests
{
    [Fact]
    public void A_drag_across_a_picture_leaves_a_trail_that_is_richer_in_a_celebration_and_ends_with_the_picture()
    {
        Open("Room A");
        var (root, isCelebrating) = (Scenes.Active.Root, false);
        root.Add("Camera", new Camera());
        var art = Content.Load("coloring_by_task/studio");
        PlayUntil(() => art.Done);
        var picture = root.Add("Picture", new BoxCollider { Size = (10, 8) });
        picture.LeavesTrails(root.AddFingerTrails(Ways.Make(1), () => isCelebrating));

        var plain = Drag();
        isCelebrating = true;
        var rich = Drag();
        isCelebrating = false;
        Assert.InRange(plain, 5, 15);
        Assert.InRange(rich, plain + 5, 40);
        Assert.InRange(Drag(), 5, 15);

        Running.Press((500, 300));
        Running.Move((700, 300));
        picture.Destroy();
        Running.Frame();
        Assert.All(root.GetAllBelow<ParticleEmitter>(), static trail => Assert.False(trail.Emits));
        AssertNothingFailed();

        int Drag()
        {
            // The third drag must count as few as the first, so this second lets the particles of
            // the drag before die away.
            Running.Play(1);
            Running.Press((500, 300));
            Running.Move((1300, 700));
            var count = root.GetAllBelow<ParticleEmitter>().Sum(static trail => trail.Count);
            Running.Release();
            return count;
        }
    }
}

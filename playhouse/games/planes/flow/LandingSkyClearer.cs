using Playhouse.Gameplay;

namespace Playhouse.Games.Planes;

/// <summary>All who are about fly off when a plane begins to land, and nobody new comes: the photo belongs to plane and pilot.</summary>
internal sealed class LandingSkyClearer : Component
{
    /// <summary>The objects that have those who come and go below them.</summary>
    internal SceneObject[] _skies = [];

    /// <summary>How far up they fly, out of the widest view, in units.</summary>
    private const float Way = 22;

    /// <summary>How far they fly to either side, so that they part, in units.</summary>
    private const float Aside = 5;

    private static readonly Vector2 _seconds = (1.8f, 2.4f);

    /// <summary>The distance from the camera, to either side, within which they are seen, and say goodbye.</summary>
    private const float Seen = 12;

    protected override void OnStart() => ListenUntilDestroyed(PlaneLandingController.onLanding, LeaveAll);

    private void LeaveAll()
    {
        Spawner.IsSpawningAllowed = false;
        foreach (var sky in _skies)
            foreach (var guest in sky.Transform.Children)
                if (guest.SceneObject.Active)
                    Leave(guest);
    }

    private static void Leave(Transform guest)
    {
        guest.Get<PlaneEscort>()?.StayBehind();
        // What is on a way of its own would stay on it.
        foreach (var part in guest.Children)
            Tweens.Kill(part);
        var fromCamera = guest.Position.X - Camera.Main!.Transform.Position.X;
        if (MathF.Abs(fromCamera) < Seen)
            guest.SceneObject.GetBelow<TouchReaction>()?.React();
        var place = guest.Position + new Vector3(fromCamera < 0 ? -Aside : Aside, Way);
        guest.MoveTo(place, Chance.Range(_seconds.X, _seconds.Y)).Ease(Ease.InQuad).OnDone(() => guest.SceneObject.Active = false);
    }
}

/*
 * Turns watching on at pick-up and off at letting go, and in between passes on the object's
 * position in each frame, so that the eyes follow it.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Makes all guests look at its object while the child carries it.</summary>
internal sealed class Watched : Component
{
    internal Carriable _hand = null!;
    internal WatchingEyesInvoker _eyes = null!;

    /// <summary>
    /// Needs a carriable that already belongs to an object.
    /// </summary>
    public static void AddTo(Carriable hand)
    {
        var eyes = hand.SceneObject.Add(new WatchingEyesInvoker());
        hand._pickedUp.Add(eyes.TryEnableWatch);
        hand._letGo.Add(_ => eyes.TryDisableWatch());
        hand.SceneObject.Add(new Watched { _hand = hand, _eyes = eyes });
    }

    protected override void OnFrame()
    {
        if (_hand.IsCarried)
            _eyes.TryWatch(Transform.Position);
    }
}

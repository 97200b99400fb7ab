/*
 * Ties a draggable to an invoker for the eyes: picking up enables watching, releasing or slipping
 * disables it, and each frame of the drag sends the object's position. AddTo does the wiring and
 * belongs once on each draggable, as a second call would subscribe another invoker.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Makes all guests look at its object while the child carries it.</summary>
internal sealed class GazeTarget : Component
{
    internal Draggable _hand = null!;
    internal WatchingEyesInvoker _eyes = null!;

    public static void AddTo(Draggable hand)
    {
        var eyes = hand.SceneObject.Add(new WatchingEyesInvoker());
        hand._pickedUp.Add(eyes.TryEnableWatch);
        hand._released.Add(_ => eyes.TryDisableWatch());
        hand._slipped.Add(eyes.TryDisableWatch);
        hand.SceneObject.Add(new GazeTarget { _hand = hand, _eyes = eyes });
    }

    protected override void OnFrame()
    {
        if (_hand.IsDragged)
            _eyes.TryWatch(Transform.Position);
    }
}

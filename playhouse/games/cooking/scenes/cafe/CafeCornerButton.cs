using Playhouse.Shell;

namespace Playhouse.Games.Cooking;

/// <summary>The corner button and the back key: home from the café, and back to it from a room.</summary>
internal static class CafeCornerButton
{
    /// <summary>Seconds for which mouths stay shut after the button was pressed. By then the room is gone.</summary>
    private const float ShutTime = 2;

    public static void AddCorner(this SceneObject root, GlobalGameplayVisualization guests)
    {
        var frame = root.Add(GameFrame.MakeInner());
        var way = frame.Add(new BackButtonHandler { _globalVisualization = guests });
        var home = frame.GetBelow<HomeButton>()!.SceneObject;
        var back = GameFrame.AddBack(frame, way.GoToMenu).SceneObject;
        back.Active = false;

        // Whoever is tapped again and again would hold up the way back.
        var shield = root.Add("Shield", new Canvas { Order = -1 });
        shield.Add("Area", LayoutRect.Fill(), new PointerArea());
        shield.Active = false;

        way._buttonPress.Add(() => back.Active = false);
        way._buttonPress.Add(() => shield.Active = true);
        way._buttonPress.Add(guests.DispatchCloseMouthAnimation);
        way._buttonPress.Add(frame.Add(new OpenMouthStateDisabler { duration = ShutTime }).DisableOpenMouthState);

        var isInRoom = false;
        frame.ListenTo<MiniGamesChannel.EffectBeganSignal>(() => home.Active = false);
        frame.ListenTo<MiniGamesChannel.EffectEndedSignal>(() => isInRoom = true);
        frame.ListenTo<MiniGamesChannel.ReturnBeganSignal>(() => shield.Active = false);
        frame.ListenTo<MiniGamesChannel.ReturnEndedSignal>(() => isInRoom = false);
        frame.ListenTo<MiniGamesChannel.ShowButtonsSignal>(() => (isInRoom ? back : home).Active = true);
    }
}

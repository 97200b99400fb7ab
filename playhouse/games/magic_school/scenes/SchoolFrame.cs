using Playhouse.Gameplay;
using Playhouse.Shell;

namespace Playhouse.Games.MagicSchool;

/// <summary>The corner of the school's rooms: home from the hall, and from all others back to the hall.</summary>
internal static class SchoolFrame
{
    public static SceneObject Make()
    {
        var frame = GameFrame.Make();
        // The corner lies above the screens on which a prize is picked: one of them is open after every round.
        frame.Child("Buttons")!.Get<Canvas>()!.Order = 1;
        frame.Add(new SchoolScreens.Maker { _controller = frame.GetBelow<ScreenController>()!, _hand = frame.AddHand() });
        frame.Add(new ScreenShowSound { _soundPlayerItem = new(new SoundItem(SchoolSounds.Hall, "panel-open")) });
        CornerOfRoom.AddTo(frame, new BackButtonPressProcessor { _keyPressed = new SceneEvent(UIController.PlayClickSound) });
        return frame;
    }
}

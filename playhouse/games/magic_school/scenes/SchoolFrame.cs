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
        var way = frame.Add(new BackButtonPressProcessor { _screenController = frame.GetBelow<ScreenController>()! });
        var back = GameFrame.AddBack(frame, way.GoBack);
        frame.Add(new CornerOfRoom { _home = frame.GetBelow<HomeButton>()!.SceneObject, _back = back.SceneObject });
        return frame;
    }

    /// <summary>Shows the one of the two buttons that fits the room.</summary>
    private sealed class CornerOfRoom : Component
    {
        internal SceneObject _home = null!;
        internal SceneObject _back = null!;

        protected override void OnStart()
        {
            MSScenesManager.instance!.LoadSceneCompleted.Add(Fit);
            Fit();
        }

        protected override void OnDestroy() => MSScenesManager.instance?.LoadSceneCompleted.Remove(Fit);

        private void Fit()
        {
            var isInRoom = MSScenesManager.instance!.CurrentSceneName is not (SceneName.Menu or SceneName.Splash);
            (_home.Active, _back.Active) = (!isInRoom, isInRoom);
        }
    }
}

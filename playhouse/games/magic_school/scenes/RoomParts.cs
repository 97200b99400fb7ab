using Playhouse.Gameplay;
using Playhouse.Shell;

namespace Playhouse.Games.MagicSchool;

/// <summary>Adds objects that several rooms of the school have, such as the buttons for a hint and for another round.</summary>
internal static class RoomParts
{
    /// <summary>The order of a room's canvases: below the corner and below the screens.</summary>
    public const int CanvasOrder = -5;

    private static readonly Vector2 _hintSize = (150, 150);
    private static readonly Vector2 _againSize = (260, 260);

    /// <summary>The button that asks for the hand, in the upper right corner while there is something to show.</summary>
    public static TutorialButton AddHintButton(this SceneObject room, Action press)
    {
        var place = LayoutRect.At(Alignment.TopRight, (-30, -30), _hintSize);
        return room.Add("Hints", new Canvas { Order = CanvasOrder })
            .Add("Hint", place, new FigureFrame { Figure = Content.Figure("button-hint") }, new Button { Clicked = new SceneEvent(press) })
            .Add(new TutorialButton { _showPosition = (-30, -30), _hidePosition = (200, -30) });
    }

    /// <summary>Lets the hand come to a child who keeps trying in vain.</summary>
    /// <param name="call">What the button for a hint does.</param>
    public static HandCaller AddHandCaller(this SceneObject room, HintHand hand, Action call) =>
        room.Add(new HandCaller { _hand = hand, _call = call });

    /// <summary>
    /// The big button that plays again, in the middle of the picture: what the child has achieved is best seen beside it. It is switched
    /// off: whoever ends a round switches it on.
    /// </summary>
    public static SceneObject AddAgainButton(this SceneObject room, HintHand hand, Action again)
    {
        var place = LayoutRect.At(Alignment.Center, (0, 60), _againSize);
        var button = room.Add("Again buttons", new Canvas { Order = CanvasOrder })
            .Add("Again", place, new FigureFrame { Figure = Content.Figure("shared/button-replay") });
        button.Add(new Button { Clicked = new SceneEvent(UIController.PlayClickSound, () => button.Active = false, again) });
        button.Add(new PopInOnEnable());
        button.Add(new PressHint { _hand = hand, _places = [button.Transform] });
        button.Active = false;
        return button;
    }

    /// <summary>Plays the clip from its beginning each time that the thing is switched on.</summary>
    public static void PlayWhenShown(this SceneObject thing, Clip clip)
    {
        var player = thing.Add(new ClipPlayer());
        thing.Add(new EnableEventDispatcher())._enabled.Add(() => player.Play(clip, blend: 0));
    }

    /// <summary>A group of sounds that come and go with the room. They are called as in its pack.</summary>
    public static void AddSounds(this SceneObject room, string group, string pack, params IEnumerable<string> sounds) =>
        room.Add(group, new SoundSet { Variations = [.. sounds.Select(sound => Content.Sound($"{pack}/{sound}"))] });
}

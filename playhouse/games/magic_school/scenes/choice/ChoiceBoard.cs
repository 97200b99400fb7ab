using Playhouse.Gameplay;
using Playhouse.Shell;

namespace Playhouse.Games.MagicSchool;

/// <summary>A board of eight prizes. A tap on one picks it, and closes the board's screen.</summary>
internal sealed class ChoiceBoard
{
    private const int Columns = 4;

    private static readonly Vector2 _size = (1500, 880);
    private static readonly Vector2 _cell = (332, 360);
    private static readonly Vector2 _firstPlace = (-498, 196);
    private static readonly Vector2 _placeSize = (296, 296);
    private static readonly Vector2 _pictureSize = (232, 232);
    private static readonly Color _shade = Color.Parse("#d8cdf2");

    /// <summary>A finger that taps on or slides off picks nothing, and would make large discs flash.</summary>
    private readonly ByTimeRestriction _shading = new() { _delay = 0.4f };

    private int _count;

    public ChoiceBoard(ChoiceScreen screen)
    {
        screen._showType = ScreenShowType.Scale;
        screen._fadeScreen = new UiGroup();
        screen._fade = new Image { Color = Color.Parse("#3b3f74") };
        Screen = new SceneObject("Screen", LayoutRect.Fill(), screen._fadeScreen, screen._fade, screen) { Active = false };
        var place = LayoutRect.At(Alignment.Center, (0, -20), _size);
        Board = Screen.Add("Content", place, new Image { Sprite = Content.Art("choice-board") }, _shading);
        screen._content = Board.Rect;
    }

    public SceneObject Screen { get; }

    /// <summary>What the prizes lie on.</summary>
    public SceneObject Board { get; }

    /// <summary>Adds an element with its picture in the panel.</summary>
    /// <param name="picker">Sits on the prize's button.</param>
    /// <returns>The prize's picture.</returns>
    public Image Add(GameType game, Enum element, Component picker, Action pick)
    {
        var drawing = FileNames.Of(game, element);
        var place = LayoutRect.At(Alignment.Center, _firstPlace + (_count % Columns * _cell.X, -(_count / Columns) * _cell.Y), _placeSize);
        _count++;
        var disc = new Image { Sprite = Content.Art("panel-circle") };
        var picture = new Image { Sprite = Content.Art(drawing) };
        var prize = Board.Add(drawing, place, disc);
        prize.Add("Picture", LayoutRect.At(Alignment.Center, (0, 4), _pictureSize), picture);
        var shown = new List<Image> { disc, picture };
        if (game == GameType.Potions)
        {
            var bottle = new Image { Sprite = Content.Art("potion-bottle") };
            prize.Add("Bottle", LayoutRect.At(Alignment.Center, (0, 4), _pictureSize), bottle);
            shown.Add(bottle);
        }
        // A pick locks the buttons while the board can still be seen: without this picture they would pale.
        var button = new Button { Clicked = new SceneEvent(UIController.PlayClickSound, pick), DisabledPicture = disc.Sprite };
        prize.Add(button);
        Shade(button, shown);
        prize.Add(picker);
        prize.Add(new CloseActiveScreen { _buttons = [button] });
        return picture;
    }

    /// <summary>While it is pressed, a soft shadow lies on the prize, unless it is picked or one was shaded just before.</summary>
    private void Shade(Button button, List<Image> pictures)
    {
        var prize = button.SceneObject;
        var colors = prize.Add(new ButtonColor
        {
            coloredItems = [.. pictures.Select(picture => new ColoredItem { image = picture, pressedColor = _shade })],
        });
        var press = prize.Add(new PointerUpDownProxy());
        press._pointerDown.Add(_ =>
        {
            if (button.Interactable && _shading.IsPermitted())
                colors.HighLightColor();
        });
        press._pointerUp.Add(_ => colors.RestoreColor());
    }
}

using Playhouse.Shell;
using UserPreferences = Playhouse.Shell.UserPreferences;

namespace Playhouse.Tests.Shell;

public sealed class ContentPositionSaverTests : IDisposable
{
    private readonly RunningApp _app = new RunningApp().Start("Room A");
    private Transform _hills = null!;

    public void Dispose() => _app.Dispose();

    [Theory]
    [InlineData("Room B", 0, -5, -5, 7 - 0.5f * 1.65f * 3)]
    [InlineData("Room B", 0, 3, 0, 7)]
    [InlineData("Menu", 0, -5, 0, 0)]
    public void A_choice_opens_at_what_was_picked_unless_the_child_comes_from_the_menu(
        string from, float start, float wanted, float opens, float hills)
    {
        _app.JumpTo(from);
        UserPreferences.Instance.IsFromMainMenu = from == "Menu";
        UserPreferences.LastItemPositionInGame = 3;
        UserPreferences.LastScrollPositionInGame = wanted + 3;
        UserPreferences.Instance.LastOffsetContentsPosition = [7];

        var saver = OpenChoice(start);

        Assert.Equal(opens, saver._contentTransform.Position.X, 0.01f);
        // They have made their first step since, now that the scene stands.
        Assert.Equal((opens + hills) * 0.5f, _hills.LocalPosition.X, 0.01f);
        Assert.False(UserPreferences.Instance.IsFromMainMenu);
    }

    [Theory]
    [InlineData(30, 20)]
    [InlineData(-400, -300)]
    [InlineData(-100, -100)]
    public void On_a_screen_of_known_shape_it_can_be_scrolled_only_so_far(float pulled, float stays)
    {
        var saver = OpenChoice(0, new(ScreenType.Type4x3, 0, 0), new(ScreenType.Type16x9, 20, -300));
        saver._contentTransform.AnchoredPosition = (pulled, 0);

        saver.OnScrollChange();

        Assert.Equal(stays, saver._contentTransform.AnchoredPosition.X);
    }

    private ContentPositionSaver OpenChoice(float at, params AspectRationClamper[] clampers)
    {
        var content = new SceneObject("Content", new LayoutRect { AnchoredPosition = (at, 0), ExtraSize = (3000, 0) });
        _hills = content.Add("Hills").Transform;
        content.Add(new ContentScroller { contentDatas = [new() { _content = _hills, _lerpCoefficient = 0.5f }] });
        var view = new ScrollView { Content = content.Rect };
        var saver = new ContentPositionSaver { _scrollRect = view, _contentTransform = content.Rect, aspectRationClampers = clampers };
        _app.Register("Choice", root => root.Add("Canvas", new Canvas { Camera = root.Add("Camera", new Camera()).Get<Camera>() })
            .Add("View", LayoutRect.Fill(), view, content, saver));
        _app.JumpTo("Choice");
        return saver;
    }
}

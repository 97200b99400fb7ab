/*
 * Builds one canvas with a picture that fills it, and hands both picture and mask to a loading
 * screen; SchoolScene adds the result to its root, beside the rooms.
 */
namespace Playhouse.Games.MagicSchool;

/// <summary>Night with stars, which sweeps over a room that is changed for another.</summary>
internal static class RoomTransition
{
    /// <summary>
    /// Must stay above the rooms' canvases at -5 and the corner's at 1, or those would show
    /// through.
    /// </summary>
    private const int Order = 400;

    public static SceneObject Make()
    {
        var curtain = new SceneObject("Curtain", new Canvas { Order = Order });
        var picture = new Image();
        var content = curtain.Add("Content", LayoutRect.Fill(), picture);
        var screen = curtain.Add(new LoadingScreen
        {
            _content = content,
            _transitionImage = picture,
            _transitionMaterial = new Material(Shaders.Curtain),
            _transitionColor = Color.Parse("#3b3f74"),
            _maskTexture = Content.Art("magic_school/curtain-mask").Texture,
            _maskSpread = 0.04f,
        });
        // Hung on the screen's own events, so whoever changes rooms need not play them.
        screen._closes.Add(() => HallSounds.Play("curtain-close"));
        screen._opens.Add(() => HallSounds.Play("curtain-open"));
        return curtain;
    }
}

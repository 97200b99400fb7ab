/*
 * Tests the parts that place panels and texts: by the shape of the camera's area, and by the
 * language in use. Each test builds the objects on a bare host, runs one frame to start them, and
 * reads the resulting position and width. After that, a language change or switching the text on
 * must take effect without another frame.
 */
using Playhouse.Shell;

namespace Playhouse.Tests.Shell;

public sealed class ShellLayoutTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    /// <summary>
    /// 1440 by 1080 is 4:3 and takes 4; 1920 by 1080 is 16:9 and takes 16. The wider first row fits
    /// no entry: the panel stands at 270 and loses twice that, 540 of its 2000.
    /// </summary>
    [Theory]
    [InlineData(1920, 864, 270, 1460)]
    [InlineData(1920, 1080, 16, 2000)]
    [InlineData(1440, 1080, 4, 2000)]
    public void A_panel_is_placed_by_the_camera_that_wakes_together_with_it(int width, int height, float x, float panelWidth)
    {
        var panel = LayoutRect.At(Alignment.Center, size: (2000, 100));
        var scene = new SceneObject("Scene");
        // The panel comes before the camera and so must find one that is added after it. Of the
        // two entries for 16:9 the first counts, not the 99.
        scene.Add("Panel", panel, new EmulateSafeArea { panel = panel }, new AspectDependentRectTransformPosition
        {
            _targetRectTransform = panel,
            _ratioSizes = [At(ScreenResolutionType.Type4X3, 4), At(ScreenResolutionType.Type16X9, 16),
                At(ScreenResolutionType.Type16X9, 99)],
        });
        scene.Add("Camera", new Camera { Area = new Rect(0, 0, width, height) });
        _host.Root.Add(scene);
        _host.Frame();

        Assert.Equal((x, panelWidth), (panel.AnchoredPosition.X, panel.Size.X));
    }

    [Fact]
    public void Texts_follow_the_language_also_when_it_changed_while_they_were_hidden()
    {
        foreach (var code in (string[])["en", "de", "fr"])
            Languages.Add(code, "");
        Languages.Code = "en";
        var overrides = new LayoutOverrides();
        // "de" is in both entries and the first wins, giving 1; "en" is only in the second, giving
        // 2. French is in neither, so the text stays where it was.
        var text = _host.Root.Add("Text", new LayoutRect(), overrides, new TextLayoutElementResizer(),
            new PositionTextFont { languageParameters = [("de", 1, 0), ("en de", 2, 0)] });
        (float, float?) Look() => (text.Transform.LocalPosition.X, overrides.PreferredWidth);
        _host.Frame();
        // The preferred width is still unset after the start; only a change of language sets it.
        Assert.Equal((2, null), Look());

        Languages.Code = "de";
        Assert.Equal((1, 150), Look());
        Languages.Code = "fr";
        Assert.Equal((1, 150), Look());

        // The change comes while the text is off, so it has to catch up when it is switched on
        // again.
        text.Active = false;
        Languages.Code = "en";
        text.Active = true;
        Assert.Equal((2, 150), Look());
    }

    private static AspectRatioVector At(ScreenResolutionType shape, float x) => new() { _resolutionType = shape, _value = (x, 0) };
}

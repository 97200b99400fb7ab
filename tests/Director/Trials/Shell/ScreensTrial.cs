using Playhouse.Core;
using Playhouse.Shell;
using Stage;

namespace Director.Trials;

/// <summary>A button for every screen of the shell, called by its name, without the sum, and one that changes the language.</summary>
internal sealed class ScreensTrial : SceneDefinition
{
    private const int Columns = 4;

    protected internal override string Pack => "meadow";

    protected internal override IReadOnlyList<string> Packs => [.. base.Packs, "menu"];

    protected internal override IReadOnlyList<string> ArtFolders => [.. base.ArtFolders, "menu"];

    protected internal override void Build(SceneObject root)
    {
        root.Add("Camera", new Camera());
        root.Add(Figure("meadow"));
        var buttons = root.Add("Buttons", new Canvas());
        var screens = Overlays.Configure();
        foreach (var data in screens._defaultScreenSet._screenDatas.Concat(screens.GetScreenSet(MenuScreens.SetName)._screenDatas))
            AddButton(buttons, data.InternalID.Name, data.InternalID == ScreenIds.Share ? ShareMeadow : data.InternalID.Show);
        AddButton(buttons, "Translate", () => Languages.Code = Languages.Code == "en" ? "de" : "en");
        root.Add(Overlays.MakeForMenu()).Add(new OpenGates());
    }

    private static void ShareMeadow()
    {
        var path = Path.Combine(Folders.Cache, "meadow.png");
        using var photo = new Texture(1360, 840);
        Camera.Main!.DrawInto(photo);
        SafeFile.Write(path, PictureFile.ToPng(Bitmap.Of(photo)));
        new ShareRequest
        {
            Picture = path,
            Text = Languages.Text("share-text"),
            Link = "https://example.org/playhouse",
            Answered = (result, target) => Log.Info($"{result} {target}"),
        }.Share();
    }

    private static void AddButton(SceneObject canvas, string name, Action clicked)
    {
        var (row, column) = Math.DivRem(canvas.Transform.Children.Count, Columns);
        Languages.Add("default", $"{name} = {name}");
        canvas.AddButton(name, name, LayoutRect.At(Alignment.Center, (column * 450 - 675, 350 - row * 135), (420, 110))).Clicks(clicked);
    }

    /// <summary>Spares whoever tries the screens the sum before some of them.</summary>
    private sealed class OpenGates : Component
    {
        protected internal override void OnStart()
        {
            foreach (var screen in SceneObject.GetAllBelow<BaseScreen>(Search.All))
                screen._isThroughParentGate = false;
        }
    }
}

using Playhouse.Books.FlipBook;
using Stage;

namespace Director.Trials.Flipping;

/// <summary>Takes pictures of numbered pages, on which one sees at once what is mirrored or stands on its head.</summary>
internal sealed class PrintedPages : Component
{
    private const int Count = 8;

    private static readonly string[] _papers = ["#fff6e3", "#ffd0db", "#d6f1fc", "#c4ec93", "#fff0a8", "#d3c1f5", "#b8f0dd", "#ffc98f"];

    public IReadOnlyList<Material> All { get; private set; } = [];

    protected internal override void OnWake()
    {
        var camera = SceneObject.Add("Camera", at: (0, 0, -10), new Camera { Enabled = false });
        SceneObject.Add(Content.Figure("meadow/meadow", scale: 0.5f), at: (0, -2.6f, 1));
        var label = new Label { FontSize = 70, Color = Color.Parse("#5b4048"), TakesPointers = false };
        SceneObject.Add("Words", at: (0, 2.6f), new SceneObject("Text", label));

        All = [.. Enumerable.Range(0, Count).Select(Print)];
        SceneObject.Active = false;

        Material Print(int page)
        {
            label.Text = $"Page {page}\nRead me, turn me\nfrom {(page % 2 == 0 ? "left" : "right")}";
            camera.Get<Camera>()!.Background = Color.Parse(_papers[page]);
            var picture = new Texture(768, 1152) { Name = $"page {page}" };
            camera.Get<Camera>()!.DrawInto(picture);
            var material = new Material(PageShaders.Text) { WritesDepth = true };
            material.SetTexture("_MainTex", picture);
            return material;
        }
    }
}

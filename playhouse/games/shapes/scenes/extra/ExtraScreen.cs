using Playhouse.Gameplay;

namespace Playhouse.Games.Shapes;

/// <summary>The <see cref="ExtraGameForm"/>: hearts and score on top, and on the quilt the forms that are in play.</summary>
internal static class ExtraScreen
{
    private const float HeartSize = 158;
    private const float HeartStep = 116;
    private const float PatchSize = 46;
    private const float PatchStep = 74;

    private static readonly Color _sewn = Color.Parse("#b3a2dc");

    public static SceneObject Make()
    {
        var game = new ExtraGameForm();
        var form = game.OverField(ExtraGameForm.TypeName, tune: "shapes-extra");
        game.mHpBar = AddHearts(form);
        game.mFormBar = AddPatches(form);
        game.mScoreText = AddScore(form);
        game._scored.Add(() => Hop(game.mScoreText.Transform));
        return form;
    }

    /// <summary>Each stands before its halo, which is what the bar switches.</summary>
    private static PointProgressBar AddHearts(SceneObject form)
    {
        var row = form.Add("Lives", LayoutRect.At(Alignment.Top, (0, -2), (3 * HeartStep, HeartSize)));
        for (var i = 0; i < 3; i++)
        {
            var place = LayoutRect.At(Alignment.Center, ((i - 1) * HeartStep, 0), (HeartSize, HeartSize));
            var heart = Content.Figure("life-heart");
            heart.Add(new Animator(LifeHeart.Machine));
            row.Add($"Life {i + 1}", place, new Image { Sprite = Content.Art("life-halo"), TakesPointers = false })
                .Add("Heart", LayoutRect.Fill(), new FigureFrame { Figure = heart, TakesPointers = false });
        }
        var bar = row.Add(new PointProgressBar());
        bar._switched.Add(static halo => halo.SceneObject.GetBelow<Animator>()!.Play(halo.Enabled ? LifeHeart.WakesUp : LifeHeart.NodsOff));
        return bar;
    }

    private static PointProgressBar AddPatches(SceneObject form)
    {
        var forms = ExtraTables.Forms;
        AddRow("Seams", _sewn);
        var bar = AddRow("Forms", Color.White).Add(new PointProgressBar());
        bar._switched.Add(static patch => Hop(patch.Transform));
        return bar;

        SceneObject AddRow(string name, Color color)
        {
            var row = form.Add(name, LayoutRect.At(Alignment.Bottom, (0, 6), (forms.Count * PatchStep, PatchSize)));
            for (var i = 0; i < forms.Count; i++)
                row.Add(forms[i]!, LayoutRect.At(Alignment.Center, ((i - (forms.Count - 1) / 2f) * PatchStep, 0), (PatchSize, PatchSize)),
                    new Image { Sprite = Content.Art($"{ShapesGame.Pack}/trail-{forms[i]}"), Color = color, TakesPointers = false });
            return row;
        }
    }

    private static Label AddScore(SceneObject form) =>
        form.Add("Score", LayoutRect.At(Alignment.TopRight, (-12, -20), (208, 112)),
            new FigureFrame { Figure = Content.Figure("score-pillow"), TakesPointers = false })
            .Add("Text", LayoutRect.At(Alignment.Center, default, (152, 62)))
            .Add(new Label { LargestSize = 58, Outline = 4, OutlineColor = Color.Parse("#7d5fc0"), TakesPointers = false });

    private static void Hop(Transform thing)
    {
        Tweens.Finish(thing);
        thing.PunchScale((0.25f, 0.35f, 0), 0.5f, swings: 4);
    }
}

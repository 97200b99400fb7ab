using Playhouse.Gameplay;

namespace Playhouse.Games.Shapes;

/// <summary>The <see cref="ExtraGameForm"/>: the score on top, and in the bed the hearts, between the forms that are in play.</summary>
internal static class ExtraScreen
{
    private const float HeartSize = 158;
    private const float HeartStep = 126;
    private const float PatchSize = 84;
    private const float PatchStep = 100;

    /// <summary>How much further out the patches stand because of the hearts between them.</summary>
    private const float HeartsGap = 210;

    /// <summary>The color of a place where a patch is still to come.</summary>
    private static readonly Color _bare = Color.White.WithAlpha(0.35f);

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
        var row = form.Add("Lives", LayoutRect.At(Alignment.Bottom, (0, 4), (ExtraGameForm.Lives * HeartStep, HeartSize)));
        for (var i = 0; i < ExtraGameForm.Lives; i++)
        {
            var place = LayoutRect.At(Alignment.Center, ((i - (ExtraGameForm.Lives - 1) / 2f) * HeartStep, 0), (HeartSize, HeartSize));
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
        AddRow("Bare places", _bare);
        var bar = AddRow("Forms", Color.White).Add(new PointProgressBar());
        bar._switched.Add(static patch => Hop(patch.Transform));
        return bar;

        SceneObject AddRow(string name, Color color)
        {
            var forms = ExtraTables.Forms;
            var row = form.Add(name, LayoutRect.At(Alignment.Bottom, (0, 4), (1, PatchSize)));
            for (var i = 0; i < forms.Count; i++)
                row.Add(forms[i]!, LayoutRect.At(Alignment.Center, (PlaceOf(i, forms.Count), 0), (PatchSize, PatchSize)),
                    new Image { Sprite = Content.Art($"patch-{forms[i]}"), Color = color, TakesPointers = false });
            return row;
        }
    }

    /// <summary>Half of the patches lie on either side of the hearts.</summary>
    private static float PlaceOf(int patch, int count)
    {
        var fromMiddle = patch - (count - 1) / 2f;
        return fromMiddle * PatchStep + MathF.Sign(fromMiddle) * HeartsGap;
    }

    private static Label AddScore(SceneObject form) =>
        form.Add("Score", LayoutRect.At(Alignment.TopRight, (-12, -20), (208, 112)),
            new FigureFrame { Figure = Content.Figure("score-pillow"), TakesPointers = false })
            .Add("Text", LayoutRect.At(Alignment.Center, default, (152, 62)))
            .Add(new Label { MaxFontSize = 58, Outline = 4, OutlineColor = Color.Parse("#7d5fc0"), TakesPointers = false });

    private static void Hop(Transform thing)
    {
        Tweens.Finish(thing);
        thing.PunchScale((0.25f, 0.35f, 0), 0.5f, swings: 4);
    }
}

using Playhouse.Gameplay;

namespace Playhouse.Games.MagicSchool;

/// <summary>The button by which the child has the plate judged. It beckons once the plate is right.</summary>
internal static class ReadyButton
{
    private const int Order = 20;

    private static readonly Vector2 _place = (8.05f, -4.05f);

    private static readonly Clip _press = new("press", 0.3f, Clip.Lift("face", (0, 0), (0.05f, -0.14f), (0.3f, 0)));

    private static readonly Clip _beckon = new("beckon", 1.6f,
        Clip.Lift("face", (0, 0), (0.2f, 0.12f), (0.4f, 0), (0.6f, 0.12f), (0.8f, 0)),
        Clip.Scale("face", (0, 1), (0.2f, 1.06f), (0.4f, 1), (0.6f, 1.06f), (0.8f, 1)));

    /// <returns>The button. What holds it is switched off until there is something to judge.</returns>
    public static SceneObject AddTo(SceneObject room, Action press)
    {
        var panel = room.Add(new SceneObject("Ready panel", new PopInOnEnable()) { Active = false }, at: _place);
        var button = panel.Add(CrystalsRoom.Figure("ready"));
        button.Name = "Ready";
        button.Add(new SortingGroup { Order = Order });
        button.Add(new TouchReaction { _movement = _press, _reaction = press, _sound = Content.Sound($"{CrystalsRoom.Pack}/ready-press") });
        button.Add(new CorrectAnswerPrompt());
        return button;
    }

    private sealed class CorrectAnswerPrompt : Component
    {
        protected override void OnEnable() => ListenUntilDisabled(Signals.Get<FormulaStateSignal>(), Beckon);

        private void Beckon(int state, DragObject? crystal)
        {
            if (state == CrystalsFormula.IsRight)
                Get<ClipPlayer>()!.Play(_beckon);
        }
    }
}

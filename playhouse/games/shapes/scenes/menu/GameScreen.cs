using Playhouse.Gameplay;

namespace Playhouse.Games.Shapes;

/// <summary>The <see cref="MainGameForm"/>: the field stays free but for the way to the menu.</summary>
internal static class GameScreen
{
    public static SceneObject Make()
    {
        var game = new MainGameForm();
        var form = new SceneObject(MainGameForm.TypeName, new Canvas(), game,
            new SoundSource { Clip = Content.Sound("shapes-play"), Loops = true, PlayOnEnable = true, Group = ShapesMix.Music });
        form.AddCornerButton("Pause", "button-pause", game.OnSettingsButton);
        return form;
    }
}

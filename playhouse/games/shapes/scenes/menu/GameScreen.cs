using Playhouse.Gameplay;

namespace Playhouse.Games.Shapes;

/// <summary>The <see cref="MainGameForm"/>: the field stays free but for the way to the menu.</summary>
internal static class GameScreen
{
    public static SceneObject Make() => new MainGameForm().OverField(MainGameForm.TypeName, tune: "shapes-play");

    /// <summary>Puts the form of a game on an object of its own, with its music and the button that brings up its menu.</summary>
    public static SceneObject OverField<TField>(this GameForm<TField> game, string name, string tune) where TField : PieceField
    {
        var form = new SceneObject(name, new Canvas(), game,
            new SoundSource { Clip = Content.Sound(tune), Loops = true, PlayOnEnable = true, Group = ShapesMixer.Music });
        form.AddCornerButton("Pause", "button-pause", game.OnSettingsButton);
        return form;
    }
}

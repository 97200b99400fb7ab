using Playhouse.Gameplay;

namespace Playhouse.Games.AnimalMixing;

/// <summary>What the sorting games share: the bubble in the middle, the rules, sounds and hints.</summary>
internal abstract class CategoriesGame(string key, string tune) : AnimalGame(key, AnimalGames.CategoriesScene)
{
    protected const float BubbleRadius = 2.1f;

    protected sealed override void Build(SceneObject root)
    {
        root.Add(new CategoriesTemplate());
        var controller = root.Add(new ObjectsController { _draggableObjects = root.Add("Things").Transform });
        controller.GameCompleted.Add(controller.EnableFinalAnimation);

        Furnish(root, controller);
        OfferBubble.Add(root, "Bubble", at: (0, 0), scale: 1, AnimateCircle.ShowState).SceneObject.Add(new AnimateCircle());
        AddSounds(root.Add("Sounds"));
        root.AddCheers();
        root.AddHints();
    }

    /// <summary>Adds the scenery, the two zones and the things.</summary>
    protected abstract void Furnish(SceneObject root, ObjectsController controller);

    /// <summary>A thing that waits for its turn in the bubble, all of which takes hold of it.</summary>
    protected static DraggableObject AddThing(
        ObjectsController controller, string name, DraggableObject thing, SceneObject picture, int order)
    {
        controller._draggableObjects.SceneObject.AddDraggable(
            name, at: (0, 0), thing, picture, reach: BubbleRadius / thing._scaleInSelector, order, landingEffect: null);
        thing.SceneObject.Active = false;
        return thing;
    }

    /// <param name="machine">A machine with the state <see cref="CategoryClipBuilder.Touched"/>.</param>
    /// <param name="area">The area that feels a touch, counted from the figure's origin.</param>
    protected static TouchReaction AddTouchReaction(SceneObject figure, AnimatorMachine machine, string sound, Rect area)
    {
        figure.Add(new Animator(machine));
        figure.Add(new BoxCollider { Offset = area.Center, Size = area.Size });
        return figure.WithTouchReaction(CategoryClipBuilder.Touched, sound).Get<TouchReaction>()!;
    }

    private void AddSounds(SceneObject sounds)
    {
        var music = sounds.AddMusic("Music", tune);
        music.PlayOnEnable = true;
        sounds.Add(new CategorySoundsController
        {
            backGround = music,
            rightSound = sounds.AddSound("right"),
            wrongSound = sounds.AddSound("wrong"),
            lastSound = sounds.AddSound("magic"),
        });
    }
}

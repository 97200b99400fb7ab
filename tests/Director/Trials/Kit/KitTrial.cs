using Director.Trials.Kit;
using Playhouse.Gameplay;
using Playhouse.Shell;
using Stage;

namespace Director.Trials;

/// <summary>
/// A whole little game from the shared kit alone, under a camera that never rests: tap the balloon, bring the duck to the gift,
/// give the car a push, and press the button.
/// </summary>
internal sealed class KitTrial : Trial
{
    private static readonly Vector2 _start = (-4.5f, -3.3f);

    protected internal override void Build(SceneObject root)
    {
        root.Add("Camera", new Camera { Size = 5.2f }, new Wanders { _way = (-0.8f, 0) });
        root.AddBackdrop("toy-room");
        root.AddMusic("Music", "menu").PlayOnEnable = true;

        var gift = root.Add(Figure("gift"), at: (3.4f, -1.9f)).WithTouchReaction(Movements.Squash, "boing", idle: Movements.Wobble);
        var balloon = root.Add("Balloon", at: (0, 2), Figure("balloon"), new Wanders { _way = (3, 0.6f) })
            .WithTouchReaction(Movements.Wobble, "pop").Get<TouchReaction>()!;
        var duck = root.Add("Duck", at: (-7.2f, -0.02f), Figure("duck", 0.55f)).WithTouchReaction(Movements.Squash, "pick-up").Draggable();
        var car = root.Add("Car", _start, Figure("car", 0.65f)).WithTouchReaction(Movements.Squash, "pick-up")
            .Add(new DragAndDrop { _typeOfDrag = DragType.HorizontalDrag, _smooth = 0.06f });
        var button = root.Add("Hud", new Canvas()).Add("Done", LayoutRect.At(Alignment.TopRight, (-120, -40), (170, 170)),
            new FigureFrame { Figure = Figure("button-yes") }, new PopInOnEnable()).Add(new Button());

        var hand = root.AddHand();
        var chores = root.Add(new Chores { _hand = hand, _narrator = root.AddNarrator("KitTrial") });
        chores._chores =
        [
            (balloon.Transform, () => hand.Tap(balloon.Transform)),
            (duck.Transform, () => hand.Drag(duck.Transform, gift)),
            (car.Transform, () => hand.Swipe(car.Transform, pixels: (450, 0))),
            (button.Transform, () => hand.Tap(button.Transform)),
        ];
        chores._celebration = root.AddCelebration(replay: chores.StartOver);
        chores._narrator.SpeakFor(chores._celebration);

        balloon._reaction = () => chores.Try(balloon.Transform);
        duck._released.Add(at => chores.Try(duck.Transform, isRight: gift.Get<Collider>()!.Contains(at)));
        car.OnEndDragHandle += () =>
        {
            chores.Try(car.Transform, isRight: car.Transform.Position.X > _start.X + 2);
            car.Transform.MoveTo(_start, 0.6f).Ease(Ease.InOutSine).Delay(0.3f);
        };
        button.Clicked.Add(() => chores.Try(button.Transform));
    }
}

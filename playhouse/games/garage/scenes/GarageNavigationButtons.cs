namespace Playhouse.Games.Garage;

/// <summary>Builds the way through a garage: an arrow at each side, and the race button, which waits below the picture.</summary>
internal static class GarageNavigationButtons
{
    /// <summary>The picture's width, in units.</summary>
    private const float Width = 19.2f;

    private const float Edge = 30;
    private static readonly Vector2 _size = (150, 150);

    /// <summary>It stays as it was drawn until the last department, where it invites.</summary>
    private static readonly AnimatorMachine _raceButton = new()
    {
        States = [new("RaceButtonOnpos", Movements.Still), new("RaceButton", Movements.Pulse)],
    };

    private static readonly AnimatorMachine _arrow = new() { States = [new("invite", Movements.Pulse)] };

    /// <summary>Places the departments side by side. They move with the other layers of the animations.</summary>
    /// <param name="race">The race button's drawing.</param>
    /// <param name="departments">The departments, in the order in which the child walks through them.</param>
    public static void AddNavigation(
        this SceneObject root, GarageNavigation navigation, string race, GarageAnimations animations, params DepartmentBase[] departments)
    {
        var row = root.Add("Departments", animations, new DepartmentsController { departments = departments });
        animations.paralaxLayers = [.. animations.paralaxLayers, new(row, ParalaxMethod.XPosition, step: Width)];
        foreach (var (place, department) in departments.Index())
            row.Add(department.SceneObject, at: (place * Width, 0));

        var buttons = root.Add("Buttons", new Canvas());
        navigation.departmentsController = row.Get<DepartmentsController>()!;
        // Mirrored at its left edge.
        var left = LayoutRect.At(Alignment.Left, (Edge + _size.X, 0), _size);
        navigation.leftArrow = AddButton(buttons, "Previous", left, "button-arrow", navigation.GoPreviousDepartment);
        navigation.leftArrow.Transform.Scale = (-1, 1, 1);
        navigation.leftArrow.Active = false;
        var right = LayoutRect.At(Alignment.Right, (-Edge, 0), _size);
        navigation.rightArrow = AddButton(buttons, "Next", right, "button-arrow", navigation.GoNextDepartment);
        navigation.rightArrow.Add(new Animator(_arrow));
        navigation.raceButton = AddButton(buttons, "Race", LayoutRect.At(Alignment.Right, (-Edge, -800), _size * 1.2f), race);
        navigation.raceButton.Add(new Animator(_raceButton));
        buttons.Add(navigation);
    }

    private static SceneObject AddButton(SceneObject canvas, string name, LayoutRect place, string drawing, params Action[] clicked) =>
        canvas.Add(name, place, new FigureFrame { Figure = Content.Figure(drawing) }, new Button { Clicked = new SceneEvent(clicked) });
}

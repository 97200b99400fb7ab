namespace Playhouse.Games.AnimalMixing;

/// <summary>Gives things other colors in each play and visit, and the next one on demand.</summary>
internal sealed class ColorDealer : Component
{
    /// <summary>What was seen last, by name.</summary>
    private static readonly PerRun<Dictionary<string, int>> _latest = new(static () => []);

    private static readonly string[] _ownColors = ["pupil", "mouth"];

    private readonly List<Dyed> _all = [];

    protected override void OnWake() => Deal();

    /// <param name="name">Whatever has the same name is dealt the same colors.</param>
    /// <param name="schemes">Colors to choose from, several in one text for a motley thing. The first are those of the drawing.</param>
    /// <param name="things">Copies of one thing, which always look alike.</param>
    /// <param name="except">Parts that keep their colors, with all below them. Eyes and mouths do so anyway.</param>
    /// <param name="patterns">Variants of the drawing that change with the colors.</param>
    public void Add(string name, string[] schemes, SceneObject[] things, string[]? except = null, string[]? patterns = null)
    {
        string[] kept = [.. _ownColors, .. except ?? []];
        Color[][] colors = [.. schemes.Select(static scheme => scheme.Split(' ').Select(Color.Parse).ToArray())];
        Material?[] dyes = [.. colors.Select((scheme, i) => i == 0 ? null : Dye.Make(colors[0], scheme))];
        _all.Add(new Dyed(name, things, dyes, [.. things.SelectMany(Pictures)], patterns ?? []));

        IEnumerable<SpriteRenderer> Pictures(SceneObject thing) =>
            thing.GetAllBelow<SpriteRenderer>(Search.All).Where(picture => !Keeps(picture.SceneObject, thing));

        bool Keeps(SceneObject part, SceneObject thing) =>
            part != thing && (Array.Exists(kept, part.Name.StartsWith) || Keeps(part.Parent!, thing));
    }

    public void Deal()
    {
        foreach (var alike in _all.GroupBy(static thing => thing.Name))
        {
            var choice = alike.First().Another(than: _latest.Value.GetValueOrDefault(alike.Key));
            foreach (var thing in alike)
                thing.Show(choice);
            _latest.Value[alike.Key] = choice;
        }
    }

    /// <summary>Gives this thing, and its copies, the next of its colors.</summary>
    public void Change(SceneObject thing)
    {
        foreach (var dyed in _all)
            if (dyed.Things.Contains(thing))
            {
                dyed.Show(dyed.Choice + 1);
                _latest.Value[dyed.Name] = dyed.Choice;
            }
    }

    /// <param name="Dyes">Null stands for the colors of the drawing.</param>
    private sealed record Dyed(string Name, SceneObject[] Things, Material?[] Dyes, SpriteRenderer[] Pictures, string[] Patterns)
    {
        /// <summary>Colors and patterns go on together, and so meet in all ways if their counts have no common divisor.</summary>
        public int Choice { get; private set; }

        private int Rounds => Math.Max(Patterns.Length, 1);

        /// <summary>A choice with another color.</summary>
        public int Another(int than) =>
            (than + Chance.Range(1, Dyes.Length) + Dyes.Length * Chance.Range(0, Rounds)) % (Dyes.Length * Rounds);

        public void Show(int choice)
        {
            Choice = choice;
            foreach (var picture in Pictures)
                picture.Material = Dyes[choice % Dyes.Length];
            if (Patterns.Length == 0)
                return;
            foreach (var thing in Things)
                thing.Get<Figure>()!.Show(Patterns[choice % Patterns.Length]);
        }
    }
}

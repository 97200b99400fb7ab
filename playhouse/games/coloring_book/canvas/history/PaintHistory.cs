using System.Runtime.InteropServices;

namespace Playhouse.Games.ColoringBook;

/// <summary>The steps back, and forth again. Of each it holds the tiles that changed, which a worker packs.</summary>
internal sealed class PaintHistory
{
    private const int MaxSteps = 24;

    private readonly Bitmap _paint;
    private readonly TileGrid _grid;
    private readonly TilePacker _packer;
    private readonly List<Task<PaintStep>> _steps = [];

    /// <summary>How many of the steps are in the picture; those after them were taken back.</summary>
    private int _done;

    /// <summary>The paint before the step under way, in the tiles that it has touched.</summary>
    private uint[] _before;
    private readonly List<int> _touched = [];
    private readonly bool[] _isTouched;

    /// <summary>The tiles of the last step, while they are packed in the background.</summary>
    private uint[] _packed;
    private Task _packing = Task.CompletedTask;

    public PaintHistory(Bitmap paint)
    {
        _paint = paint;
        _grid = new TileGrid(paint.Width, paint.Height);
        _packer = new TilePacker(_grid);
        _isTouched = new bool[_grid.Count];
        _before = new uint[paint.Pixels.Length];
        _packed = new uint[paint.Pixels.Length];
    }

    /// <summary>How many steps can be taken back.</summary>
    public int StepsBack => _done + (_touched.Count > 0 ? 1 : 0);

    /// <summary>How many steps that were taken back can be brought again.</summary>
    public int StepsForth => _touched.Count > 0 ? 0 : _steps.Count - _done;

    private ReadOnlySpan<uint> Pixels => MemoryMarshal.Cast<Color32, uint>(_paint.Pixels);

    /// <summary>Keeps the tiles of some pixels of one row, which are about to change.</summary>
    public void Touch(int x, int y, int length)
    {
        var row = y / TileGrid.Side * _grid.Columns;
        for (var tile = row + x / TileGrid.Side; tile <= row + (x + length - 1) / TileGrid.Side; tile++)
            if (!_isTouched[tile])
                Keep(tile);
    }

    /// <summary>What changed since the last call becomes a step. If anything did, what was taken back can't be brought again.</summary>
    public void CloseStep()
    {
        // Asked in every frame, so what a step takes along is only made for one.
        if (_touched.Count > 0)
            MakeStep();
    }

    public bool Undo()
    {
        if (_done == 0)
            return false;
        _steps[--_done].Result.Flip(_paint);
        return true;
    }

    public bool Redo()
    {
        if (_done == _steps.Count)
            return false;
        _steps[_done++].Result.Flip(_paint);
        return true;
    }

    private void MakeStep()
    {
        foreach (var tile in _touched)
            _isTouched[tile] = false;
        _touched.RemoveAll(tile => !Compare(_grid[tile]));
        if (_touched.Count == 0)
            return;

        _packing.Wait();
        (_before, _packed) = (_packed, _before);
        var (changes, tiles) = (_packed, _touched.ToArray());
        var step = Task.Run(() => _packer.Pack(changes, tiles));
        _packing = step;
        _touched.Clear();

        _steps.RemoveRange(_done, _steps.Count - _done);
        _steps.Add(step);
        if (_steps.Count > MaxSteps)
            _steps.RemoveAt(0);
        _done = _steps.Count;
    }

    private void Keep(int number)
    {
        _isTouched[number] = true;
        _touched.Add(number);
        var tile = _grid[number];
        for (var y = tile.Y; y < tile.Top; y++)
            Pixels.Slice(y * _grid.Width + tile.X, tile.Width).CopyTo(_before.AsSpan(y * _grid.Width + tile.X));
    }

    /// <summary>Turns what was there before into the change since then; false when there is none.</summary>
    private bool Compare(Tile tile)
    {
        var all = 0u;
        for (var y = tile.Y; y < tile.Top; y++)
        {
            var now = Pixels.Slice(y * _grid.Width + tile.X, tile.Width);
            var changes = _before.AsSpan(y * _grid.Width + tile.X, tile.Width);
            for (var x = 0; x < now.Length; x++)
                all |= changes[x] ^= now[x];
        }
        return all != 0;
    }
}

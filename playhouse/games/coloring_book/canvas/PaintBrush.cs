namespace Playhouse.Games.ColoringBook;

/// <summary>Covers evenly, within the area where it began.</summary>
internal class PaintBrush : CanvasBrush
{
    public override Stroke Begin(Sheet sheet, LineConfig line, Vector2 at) => new Dabs(sheet, line, at);

    private sealed class Dabs : Stroke
    {
        private readonly Sheet _sheet;
        private readonly Color32 _color;
        private bool _isOver;

        public Dabs(Sheet sheet, LineConfig line, Vector2 at)
        {
            (_sheet, _color) = (sheet, line.Color);
            Continue(at, 0);
        }

        public override bool IsOver => _isOver;

        public override void Continue(Vector2 at, float seconds)
        {
            if (at.X is > 20 and < PageConfig.Width - 20 && at.Y is > 20 and < PageConfig.Height - 20)
                for (var y = -20; y < 20; y++)
                    _sheet.Paint.Edit((int)at.X - 20, (int)at.Y + y, 40).Fill(_color);
        }

        public override void Lift() => _isOver = true;
    }
}

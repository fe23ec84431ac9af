namespace Movra.Art.Sound;

static class Strum
{
    /// <summary>Plays notes such as "D3 A3 D4" one after another, or nearly at once.</summary>
    public static Stage Play(this Stage stage, Instrument instrument, string notes, Chance chance,
        double at = 0, double apart = .03, double seconds = 1.5, double force = .5, double gain = 1, double side = 0, double distance = .25)
    {
        foreach (var note in notes.Split(' '))
        {
            stage.Put(instrument.Note(Pitch.Of(note), seconds, force * chance.Between(.9, 1.08), chance), at, gain, side, distance);
            at += apart * chance.Between(.92, 1.08);
        }
        return stage;
    }
}

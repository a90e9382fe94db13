/*
 * Edits the player's club through a form that works on a copy of it. Each change the form reports
 * runs Save, which turns down a blank name and otherwise sends the whole copy to the data
 * controller. Tell shows the outcome in the note.
 */
using static Game.Look;

namespace Game;

/// <summary>The leader changes the club. Each change is kept at once.</summary>
public sealed class ClubEdit_Window : ClubPopup
{
    ClubForm form = null!;
    readonly Label note = Paragraph(size: 42, color: Palette.Green, name: "note");

    protected override bool NeedsClub => true;

    protected override SceneObject View()
    {
        form = new(LeaguesManager.DAO?.MyGuild?.Copy() ?? new()) { Changed = Save };
        note.Text = " ";
        return Card(900, Heading(Localization.Localize("edit_club_upper", "EDIT CLUB")), form.View(), note.Object, Closer(Close));
    }

    void Save()
    {
        if (form.Club.Name.Trim().Length == 0)
            Tell(Localization.Localize("club_name_required", "Club requires a name."));
        else
            LeaguesManager.DAO?.UpdateMyGuildInfo(form.Club, isDone => Tell(isDone ? Localization.Localize("changes_saved", "CHANGES SAVED") : " "));
    }

    void Tell(string text)
    {
        // The answer to an update can come after the window has closed, when the note is gone.
        if (!note.Exists())
            return;
        note.Text = text;
        note.Object.PunchScale(0.15f, 0.3f);
    }
}

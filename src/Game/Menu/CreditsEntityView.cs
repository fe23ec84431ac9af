/*
 * Shows a role as a centred heading with the names below it, built once by Build and filled by
 * Set.
 */
using Movra.Game.Credits;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>A role with those who filled it.</summary>
public sealed class CreditsEntityView : Component
{
    Label _title = null!, _subTitle = null!;

    public static CreditsEntityView Build(SceneObject page)
    {
        var block = Ui.Column(page, "Role", spacing: 4);
        return block.Add<CreditsEntityView>(view =>
        {
            view._title = Ui.Heading(block, "", 20);
            view._title.Alignment = TextAlign.Centre;
            view._subTitle = Ui.Text(block, "", new TextStyle { Size = 25, Bold = true, Alignment = TextAlign.Centre, Roughness = 0.3f });
        });
    }

    public void Set(CreditsEntity entity)
    {
        // The text wraps an object that reads Role whenever it is turned into a string, whereas
        // the names are joined right here, one to a line.
        _title.Words = new Text(new RoleOf(entity));
        _subTitle.Text = string.Join('\n', entity.Names);
    }

    sealed record RoleOf(CreditsEntity Entity)
    {
        public override string ToString() => Entity.Role;
    }
}
